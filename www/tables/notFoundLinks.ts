/** Suggestions of the not-found page, with a picture per country. */
export const notFoundLinks = [
  {
    image: {
      at: {
        fileName: "9496d1ace3f0546b747464a2ea0/living-room.png",
        mediaProvider: "AMPLIENCE",
      },
      de: {
        fileName: "9496d1ace3f0546b747464a2ea0/living-room.png",
        mediaProvider: "AMPLIENCE",
      },
      se: {
        fileName: "9496d1ace3f0546b747464a2ea0/living-room.png",
        mediaProvider: "AMPLIENCE",
      },
      hr: {
        fileName: "9496d1ace3f0546b747464a2ea0/living-room.png",
        mediaProvider: "AMPLIENCE",
      },
      cz: {
        fileName: "9496d1ace3f0546b747464a2ea0/living-room.png",
        mediaProvider: "AMPLIENCE",
      },
      si: {
        fileName: "9496d1ace3f0546b747464a2ea0/living-room.png",
        mediaProvider: "AMPLIENCE",
      },
    },
    text: "error.404.products",
    link: "p",
  },
  {
    image: {
      at: {
        fileName: "f820ada997e28a9f293e7b3aa3c/subsidiary.png",
        mediaProvider: "AMPLIENCE",
      },
      de: {
        fileName: "f820ada997e28a9f293e7b3aa3c/subsidiary.png",
        mediaProvider: "AMPLIENCE",
      },
      se: {
        fileName: "f820ada997e28a9f293e7b3aa3c/subsidiary.png",
        mediaProvider: "AMPLIENCE",
      },
      hr: {
        fileName: "f820ada997e28a9f293e7b3aa3c/subsidiary.png",
        mediaProvider: "AMPLIENCE",
      },
      cz: {
        fileName: "f820ada997e28a9f293e7b3aa3c/subsidiary.png",
        mediaProvider: "AMPLIENCE",
      },
      si: {
        fileName: "f820ada997e28a9f293e7b3aa3c/subsidiary.png",
        mediaProvider: "AMPLIENCE",
      },
    },
    text: "error.404.tarifo",
    link: "subsidiaries",
  },
  {
    image: {
      at: {
        fileName: "dd9342fcb1734ffa74baae01fd7/special-offer.png",
        mediaProvider: "AMPLIENCE",
      },
      de: {
        fileName: "dd9342fcb1734ffa74baae01fd7/special-offer.png",
        mediaProvider: "AMPLIENCE",
      },
      se: {
        fileName: "dd9342fcb1734ffa74baae01fd7/special-offer.png",
        mediaProvider: "AMPLIENCE",
      },
      hr: {
        fileName: "dd9342fcb1734ffa74baae01fd7/special-offer.png",
        mediaProvider: "AMPLIENCE",
      },
      cz: {
        fileName: "dd9342fcb1734ffa74baae01fd7/special-offer.png",
        mediaProvider: "AMPLIENCE",
      },
      si: {
        fileName: "dd9342fcb1734ffa74baae01fd7/special-offer.png",
        mediaProvider: "AMPLIENCE",
      },
    },
    text: "error.404.schnaeppchen",
    link: "h/c0-parentcategories",
  },
  {
    image: {
      at: {
        fileName: "5ec15ad14176e1a9c8e9e6061f4/transporter.png",
        mediaProvider: "AMPLIENCE",
      },
      de: {
        fileName: "5ec15ad14176e1a9c8e9e6061f4/transporter.png",
        mediaProvider: "AMPLIENCE",
      },
      se: {
        fileName: "5ec15ad14176e1a9c8e9e6061f4/transporter.png",
        mediaProvider: "AMPLIENCE",
      },
      hr: {
        fileName: "5ec15ad14176e1a9c8e9e6061f4/transporter.png",
        mediaProvider: "AMPLIENCE",
      },
      cz: {
        fileName: "5ec15ad14176e1a9c8e9e6061f4/transporter.png",
        mediaProvider: "AMPLIENCE",
      },
      si: {
        fileName: "5ec15ad14176e1a9c8e9e6061f4/transporter.png",
        mediaProvider: "AMPLIENCE",
      },
    },
    text: "error.404.service",
    link: "/c/faqs_service",
  },
];
