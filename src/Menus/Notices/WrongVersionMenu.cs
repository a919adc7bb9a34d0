/*
 * Asks the player to update the game, with a message that fits the store. Build has CauseText
 * create one message for each StoreType, and Prepare shows the one asked for, so Build must come
 * first. The update and support clicks are only exposed.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Ui.Templates.Parts;

namespace Client.Ui.Error;

/// <summary>
/// The names end the text keys, as in "WrongVersionAppStore". The first value is the one CauseText
/// shows when it is built, before any choice is made.
/// </summary>
public enum StoreType
{
    GooglePlay,
    AppStore,
    Other,
}

[Original("Prefabs/Menus/Error/WrongVersionMenu")]
public sealed class WrongVersionMenu : BaseMenu, IMenu<StoreType>
{
    private CauseText<StoreType> _storeText;
    private UiInputClickRegistrator _supportClickRegistrator;
    private UiInputClickRegistrator _updateClickRegistrator;

    public IUiInputClickRegistrator supportClickRegistrator => _supportClickRegistrator;
    public IUiInputClickRegistrator updateClickRegistrator => _updateClickRegistrator;

    public void Prepare(StoreType storeType) => _storeText.Show(storeType);

    protected override Node Build() => Notice(Palette.azure, "update", "WrongVersionTitle",
        Nodes.New(static () => new CauseText<StoreType>("WrongVersion"), out _storeText),
        Buttons(Button(Quiet, "NoticeSupport").As(out _supportClickRegistrator), Button(Start, "WrongVersionUpdate").As(out _updateClickRegistrator)));
}
