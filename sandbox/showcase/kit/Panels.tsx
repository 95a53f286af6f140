/*
 * Shows folding panels and range sliders, most of them controlled from here. The state in `Panels`
 * is passed down as props and comes back through the change callbacks, and the texts beneath the
 * sliders print the same values. The first panel is the exception: it is given no `open` and no
 * callback.
 */
import { FoldingPanel } from "@core/react/FoldingPanel";
import { type Range, RangeSlider } from "@core/react/RangeSlider";
import { useState } from "react";
import { Specimen } from "../Specimen";

/**
 * The space at the end separates the sentences when the text is repeated four times.
 */
const care = "Den Bezug regelmäßig mit der Polsterdüse absaugen und Flecken sofort abtupfen. ";

export function Panels() {
  // Held here rather than in the panel, so the choice between short and full text outlasts
  // folding. Undefined for `cutAt` means no cut.
  const [isCut, setCut] = useState(true);
  // Also decides whether the button for the full text is rendered, since there is nothing to
  // lengthen while the panel is shut.
  const [isOpen, setOpen] = useState(true);
  // One name for both panels, so exactly one is open. The callback ignores what it is told and
  // sets its own name, so toggling the open panel doesn't close it.
  const [chosen, setChosen] = useState("Rechnung");
  const [price, setPrice] = useState<Range>([100, 600]);
  // A pair of lower and upper value, shown as "10 bis 16 Uhr". `pushable` is set for this slider
  // but not for the price, to show the difference.
  const [hours, setHours] = useState<Range>([10, 16]);
  return (
    <div className="showcase__states">
      <Specimen name="folding panels">
        <FoldingPanel header="Kann ich Möbel zurückgeben?">
          <p>
            Ja, 30 Tage lang. <a href="/c/agb">Zu den Bedingungen</a>
          </p>
        </FoldingPanel>
        <FoldingPanel header="Pflege" open={isOpen} onToggle={setOpen} cutAt={isCut ? 72 : undefined}>
          <p>{care.repeat(4)}</p>
        </FoldingPanel>
        {isOpen && (
          <button type="button" className="btn" onClick={() => setCut(!isCut)}>
            {isCut ? "Ganzer Text" : "Kurzer Text"}
          </button>
        )}
      </Specimen>
      <Specimen name="panels to choose from">
        <div role="radiogroup" aria-label="Zahlungsart">
          {["Rechnung", "Vorkasse"].map((name) => (
            <FoldingPanel
              key={name}
              header={name}
              isChoice
              open={name === chosen}
              onToggle={() => setChosen(name)}
            >
              <p>Sie zahlen per {name}.</p>
            </FoldingPanel>
          ))}
        </div>
      </Specimen>
      <Specimen name="range">
        <RangeSlider
          min={0}
          max={1000}
          value={price}
          onChange={setPrice}
          labels={["Preis ab", "Preis bis"]}
        />
        <p>{price.join(" bis ")} €</p>
      </Specimen>
      <Specimen name="range whose handles push">
        <RangeSlider
          min={9}
          max={19}
          value={hours}
          onChange={setHours}
          labels={["Frühestens", "Spätestens"]}
          pushable={1}
        />
        <p>{hours.join(" bis ")} Uhr</p>
      </Specimen>
    </div>
  );
}
