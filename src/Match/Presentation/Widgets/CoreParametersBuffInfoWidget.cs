/*
 * Shows one buff as an icon with its level, repeated by CoreParametersBoosterInfoWidget for each
 * buff of a booster.
 */
using Common.Ui.TextLocalization;
using Orvex;
using Quarn;

namespace Common.Core.Common.Ui;

/// <summary>A buff's icon with its level.</summary>
public sealed partial class CoreParametersBuffInfoWidget : KelvoBehavior
{
    private Image _buffIcon;
    private VertexGradient _backgroundGradient;
    private TextLocalization _levelText;

    public void Prepare(Context context)
    {
        _buffIcon.sprite = context.buffIcon;
        _backgroundGradient.SetGradient(context.backgroundGradient, false);
        // Only the number is supplied here; the wording around it comes from the pattern bound in
        // Build.
        _levelText.Format(context.level);
    }

    public class Context
    {
        public Sprite buffIcon = null!;
        public Gradient backgroundGradient = null!;
        public int level;
    }
}
