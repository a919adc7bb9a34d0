using Art.Theme;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using Ui.Menus.Widgets;
using static Orvex.Nodes;
using static Ui.Templates.Parts;
using LanguageKey = QuarnMobile.Localization.Config.LanguageKey;

namespace Client.Ui;

[Original("Prefabs/Menus/SelectLanguageMenu")]
public sealed class SelectLanguageMenu : ClosableMenu, IMenu<SelectLanguageMenu.Context>
{
    private LanguageButtonWidget _languageButtonPrefab;
    private RectTransform _languagesRoot;
    private Dictionary<LanguageKey, LanguageButtonWidget> _languageButtonWidgets = [];

    public IReadOnlyDictionary<LanguageKey, LanguageButtonWidget> languageButtonWidgets => _languageButtonWidgets;

    public void Prepare(Context context)
    {
        _languageButtonWidgets = [];
        _languagesRoot.ResizeGrid(_languageButtonPrefab, context.languages.Length, (button, index) =>
        {
            var language = context.languages[index];
            button.Fill(language.name, language.isSelected);
            _languageButtonWidgets.Add(language.key, button);
        });
    }

    public override void ShowExample()
    {
        Prepare(new Context
        {
            languages = [.. LocalizationContainer.model!.GetAvailableLanguageNames().Select(language => new Context.Language
            {
                key = language.Key, name = language.Value, isSelected = language.Key == LanguageKey.English,
            })],
        });
        base.ShowExample();
    }

    protected override Node Build()
    {
        Original(out _languageButtonPrefab);
        return Dialog(816,
            Row(Icon("globe", 64), Text("LanguageTitle", DialogTitle)).Spacing(Space.Row),
            Grid(360, 70, 2).Spacing(Space.Row).As(out _languagesRoot));
    }

    public sealed class Context
    {
        public required Language[] languages;

        public sealed class Language
        {
            public LanguageKey key;
            public required string name;
            public bool isSelected;
        }
    }
}
