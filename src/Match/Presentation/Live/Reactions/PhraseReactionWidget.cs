using Common.Core.Hud;
using Common.Ui.Buttons;
using Orvex;

namespace Common.Core.Pool8.UI;

public class PhraseReactionWidget : KelvoBehavior
{
    private Text _text;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(Context context) => _text.text = context.localizedText;

    protected override Node Build() => HudParts.PhraseButton(out _text).As(out _clickRegistrator);

    public class Context
    {
        public string localizedText = "";
    }
}
