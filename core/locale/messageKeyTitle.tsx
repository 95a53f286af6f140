/** The title of the dialog in which an editor changes a text: the code to look for in the back end. */
export const messageKeyTitle = (key: string) => (
  <span className="modal-header--inline-edit">
    <b>
      Message-Key: <br />
    </b>
    {key}
  </span>
);
