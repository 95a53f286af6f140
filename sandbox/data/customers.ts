export interface Address {
  id: string;
  gender: "FEMALE" | "MALE";
  title?: string;
  firstname: string;
  lastname: string;
  street: string;
  streetNumber: string;
  postalcode: string;
  town: string;
  /** Upper case, as in "AT". */
  country: string;
  phone1?: string;
}

export interface Customer {
  email: string;
  password: string;
  alias: string;
  /** May edit texts and clear caches from inside the shop. */
  isEditor: boolean;
  priceCard?: { number: string; lastname: string };
  addresses: Address[];
}

/** The customers that a freshly opened shop knows. */
export function sampleCustomers(): Customer[] {
  return [
    {
      email: "mia@example.org",
      password: "mia-sandbox-1",
      alias: "Mia",
      isEditor: false,
      addresses: homes({ gender: "FEMALE", firstname: "Mia", lastname: "Muster" }),
    },
    {
      email: "paul@example.org",
      password: "paul-sandbox-1",
      alias: "Paul",
      isEditor: false,
      priceCard: { number: "1234567890123", lastname: "Preis" },
      addresses: homes({ gender: "MALE", title: "DR", firstname: "Paul", lastname: "Preis" }),
    },
    {
      email: "eva@example.org",
      password: "eva-sandbox-1",
      alias: "Eva",
      isEditor: true,
      addresses: homes({ gender: "FEMALE", firstname: "Eva", lastname: "Edler" }),
    },
  ];
}

/** One home in each German-speaking country, so that most shops find an address of their own. */
function homes(person: Pick<Address, "gender" | "title" | "firstname" | "lastname">): Address[] {
  const key = person.firstname.toLowerCase();
  return [
    {
      id: `${key}-at`,
      ...person,
      street: "Gartengasse",
      streetNumber: "12",
      postalcode: "1050",
      town: "Wien",
      country: "AT",
      phone1: "+4315550112",
    },
    {
      id: `${key}-de`,
      ...person,
      street: "Elbweg",
      streetNumber: "5",
      postalcode: "01067",
      town: "Dresden",
      country: "DE",
      phone1: "+493515550105",
    },
    {
      id: `${key}-ch`,
      ...person,
      street: "Seestrasse",
      streetNumber: "8",
      postalcode: "8002",
      town: "Zürich",
      country: "CH",
      phone1: "+41445550108",
    },
  ];
}
