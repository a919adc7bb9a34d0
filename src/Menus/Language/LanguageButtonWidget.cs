using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Ui.Templates.Parts;

namespace Ui.Menus.Widgets;

public sealed class LanguageButtonWidget : KelvoBehavior
{
    private Text _languageName;
    private SceneObject _selectedIcn;
    private ButtonFace _face;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Fill(string languageName, bool isSelected)
    {
        _languageName.text = languageName;
        _selectedIcn.SetActive(isSelected);
        _face.kind = isSelected ? Other : Quiet;
    }

    protected override Node Build() => Button(Quiet, out _languageName).As(out _clickRegistrator).As(out _face)
        .Add(Check().At(Anchor.TopRight, 10, 10).As(out _selectedIcn));
}
