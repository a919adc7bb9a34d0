/*
 * Puts a booster's icon, gradient and title onto a card, for CoreParametersBoosterCardInfoWidget
 * and CoreParametersBoosterSpinInfoWidget alike.
 */
using Orvex;
using Quarn;

namespace Common.Core.Common.Ui;

/// <summary>A booster as a card.</summary>
public sealed partial class CoreParametersBoosterCardWidget : KelvoBehavior
{
    private Image _boosterIcon;
    private VertexGradient _backgroundGradient;
    private Text _titleText;

    /// <summary>
    /// Overwrites all that the card shows, so it can be prepared again for another booster.
    /// </summary>
    public void Prepare(Context context)
    {
        _boosterIcon.sprite = context.boosterIcon;
        _backgroundGradient.SetGradient(context.backgroundGradient, false);
        _titleText.text = context.titleText;
    }

    public class Context
    {
        public Sprite boosterIcon = null!;
        public Gradient backgroundGradient = null!;
        public string titleText = "";
    }
}
