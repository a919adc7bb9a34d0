using Common.Ui.Buttons;
using Orvex;
using static Ui.Templates.Parts;

namespace Ui.Menus.Widgets;

public sealed class LanguageButtonWidget : KelvoBehavior
{
    private Text _languageName;
    private SceneObject _selectedIcn;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Fill(string languageName, bool isSelected)
    {
        _languageName.text = languageName;
        _selectedIcn.SetActive(isSelected);
    }

    protected override Node Build() => Button(Quiet, out _languageName).As(out _clickRegistrator)
        .Add(Check().At(Anchor.TopRight, 10, 10).As(out _selectedIcn));
}
