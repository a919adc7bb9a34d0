/*
 * Shows one phrase as a button. Prepare expects text that is already localized and doesn't look up
 * keys; the owner attaches the action through clickRegistrator.
 */
using Art.Theme;
using Client.Core.Hud;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8Match.Ui;

public sealed class PhraseReactionWidget : KelvoBehavior
{
    private const float Height = 64;
    private const float Corner = 22;

    private Text _text;
    private UiInputClickRegistrator _clickRegistrator;

    public UiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(Context context) => _text.text = context.localizedText;

    /// <summary>
    /// Only the height is fixed here, unlike the square emoji button.
    /// </summary>
    protected override Node Build() => Parts.Clickable(Row(Parts.Text("", Parts.Strong).As(out _text)).On(new MatchBody(Corner)))
        .Height(Height).With<PressedSize>().As(out _clickRegistrator);

    public class Context
    {
        public string localizedText = "";
    }
}
