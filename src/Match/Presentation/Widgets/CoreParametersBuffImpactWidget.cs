/*
 * Shows one buff's effect as an icon and a value on a tinted ground. Prepare sets them together,
 * and SetImpactValueText can change the value alone afterwards.
 */
using Orvex;
using Quarn;

namespace Common.Core.Common.Ui;

public sealed partial class CoreParametersBuffImpactWidget : KelvoBehavior, ICoreParametersBuffImpactWidget
{
    private Image _buffIcon;
    private VertexGradient _backgroundGradient;
    private Text _impactValueText;

    public void Prepare(Context context)
    {
        _buffIcon.sprite = context.buffIcon;
        _backgroundGradient.SetGradient(context.backgroundGradient, false);
        // Uses the public setter, so the first value and later ones take the same path.
        SetImpactValueText(context.impactValueText);
    }

    public void SetImpactValueText(string text) => _impactValueText.text = text;

    public class Context
    {
        public Sprite buffIcon = null!;
        public Gradient backgroundGradient = null!;
        public string impactValueText = null!;
        public bool isLocked;
    }
}
