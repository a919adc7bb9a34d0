/*
 * Shows a booster's icon followed by a small widget for each buff. Prepare fits the row to the
 * number of contexts and prepares widget i from context i.
 */
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;

namespace Common.Core.Common.Ui;

/// <summary>A booster's icon with those of its buffs.</summary>
public sealed partial class CoreParametersBoosterInfoWidget : KelvoBehavior
{
    private Image _boosterIcon;
    private CoreParametersBuffInfoWidget _buffInfoPrefab;
    private RectTransform _buffsRoot;

    public void Prepare(Context context)
    {
        _boosterIcon.sprite = context.boosterIcon;
        _buffsRoot.ResizeGrid(_buffInfoPrefab, context.buffsContexts.Length, (buff, i) => buff.Prepare(context.buffsContexts[i]));
    }

    public class Context
    {
        public Sprite boosterIcon = null!;
        /// <summary>
        /// Empty by default, so a booster without buffs asks for a row of 0 widgets.
        /// </summary>
        public CoreParametersBuffInfoWidget.Context[] buffsContexts = [];
    }
}
