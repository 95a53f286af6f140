/*
 * Draws pictures in a test shop and compares the addresses and classes that end up in the page.
 * One test covers addresses built from image data, the other a finished address.
 */
import { showInShop } from "@app/testing/showInShop";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { Image } from "./Image";

/**
 * Two widths, so every source with a file must offer exactly two addresses.
 */
const config = testConfig({ baseImageUrl: "https://i.test/", srcSetImageSizes: [420, 600] });

it("offers the browser every width of a picture, and leaves out sources without a file", () => {
  // The three name their file by hash code, not at all, and by file name; the middle one must
  // disappear.
  const sources = [
    { imageSource: { hashCode: "small" }, media: "(max-width: 600px)" },
    { imageSource: { altText: "no file" }, media: "(max-width: 1000px)" },
    { imageSource: { filename: "wide" }, sizes: "50vw" },
  ];
  const image = { filename: "sofa", altText: "Sofa" };
  const { page } = showInShop(
    <Image
      defaultImageSource={image}
      defaultImageWidth={340}
      height={200}
      pictureSources={sources}
      className="x"
    />,
    { config },
  );
  const drawn = page.querySelectorAll("picture.sc__object-fit-image-picture.sc__x.x > source");
  // Reads all attributes in order, so an extra one would fail as well. The first source falls back
  // to "100vw", and the second has no media query and therefore one value less.
  expect(
    Array.from(drawn, (source) => source.getAttributeNames().map((name) => source.getAttribute(name))),
  ).toEqual([
    [
      "https://i.test/small?w=420&sm=MC 420w,https://i.test/small?w=600&sm=MC 600w",
      "(max-width: 600px)",
      "100vw",
    ],
    ["https://i.test/wide?w=420&sm=MC 420w,https://i.test/wide?w=600&sm=MC 600w", "50vw"],
  ]);
  const img = page.querySelector("img");
  // The default image has a single address with its own width of 340 and the height, which the
  // sources do not carry.
  expect([img?.getAttribute("src"), img?.alt, img?.className]).toEqual([
    "https://i.test/sofa?w=340&h=200&sm=MC",
    "Sofa",
    "sc__object-fit-image sc__x",
  ]);
});

// No width or height is added to a finished address, and classNameImage replaces the usual class
// instead of joining it.
it("takes an address as it stands", () => {
  const { page } = showInShop(<Image absoluteUrl="https://x.test/a.jpg" classNameImage="image" />, {
    config,
  });
  const img = page.querySelector("img.sc__image:not(.sc__object-fit-image)");
  expect(img?.getAttribute("src")).toBe("https://x.test/a.jpg");
});
