import { closeSearch } from "@app/actions/search";
import { OverlayContainer } from "@app/components/page/OverlayContainer";
import { useAppDispatch } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";

/** The layer in which customers say what they are looking for. */
export function Search() {
  const { locale, history } = useAppContext();
  const dispatch = useAppDispatch();

  function search(form: FormData) {
    redirectTo(history, `s?s=${encodeURIComponent(String(form.get("term")))}`);
    dispatch(closeSearch());
  }

  return (
    <OverlayContainer scrollable>
      <form className="search" role="search" action={search}>
        <input
          id="search"
          name="term"
          type="search"
          placeholder={locale.getMessage("search.placeholder")}
          aria-label={locale.getMessage("search.placeholder")}
          autoComplete="off"
          // biome-ignore lint/a11y/noAutofocus: the customer has just asked for this field
          autoFocus
        />
      </form>
    </OverlayContainer>
  );
}
