/*
 * Shows a buff with its icon, level and coloured name, as one row in
 * CoreParametersBoosterCardInfoWidget. Prepare overwrites each shown value, so a row can serve
 * another buff later.
 */
using Common.Ui.TextLocalization;
using Orvex;
using Quarn;

namespace Common.Core.Common.Ui;

/// <summary>A buff with its name and level.</summary>
public sealed partial class CoreParametersBuffProfileWidget : KelvoBehavior
{
    private Image _buffIcon;
    private VertexGradient _backgroundGradient;
    private TextLocalization _levelText;
    private Text _buffNameText;

    public void Prepare(Context context)
    {
        _buffIcon.sprite = context.buffIcon;
        _backgroundGradient.SetGradient(context.backgroundGradient, false);
        _levelText.Format(context.level);
        _buffNameText.text = context.buffName;
        // Set on each call, since a reused row would otherwise keep the colour of its former buff.
        _buffNameText.color = context.buffNameColor;
    }

    public class Context
    {
        public Sprite buffIcon = null!;
        public Gradient backgroundGradient = null!;
        public int level;
        public string buffName = "";
        /// <summary>
        /// White unless the caller picks another colour.
        /// </summary>
        public Color buffNameColor = Color.White;
    }
}
