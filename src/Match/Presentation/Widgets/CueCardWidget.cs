/*
 * Shows a cue's title and level with a preview of the cue itself. Refresh may be called again for
 * another cue, as it overwrites the texts and gradients and replaces the preview.
 */
using Common.Localization;
using Orvex;
using Quarn;
using QuarnMobile.Orvex.Utilities.Transform;

namespace Common.Core.Common.Ui;

/// <summary>A cue with its name and level.</summary>
public sealed partial class CueCardWidget : KelvoBehavior
{
    private Text _titleText;
    private Text _premiumTitleText;
    private Text _levelText;
    private RectTransform _previewAnchor;
    private VertexGradient _levelPanelGradient;
    private VertexGradient _backgroundGradient;

    public void Refresh(Context context)
    {
        // Both labels get the same localized title, so their visibility alone decides which style
        // is seen.
        _titleText.text = _premiumTitleText.text = Texts.Get(context.titleLocalizationKey);
        _titleText.sceneObject.SetActive(!context.hasPremiumTitle);
        _premiumTitleText.sceneObject.SetActive(context.hasPremiumTitle);
        _levelText.text = $"{context.level}";
        // The former preview has to go first, or cues would pile up beneath the anchor.
        _previewAnchor.DestroyChildren();
        context.cueTemplate.Instantiate(_previewAnchor);
        _levelPanelGradient.SetGradient(context.levelBackgroundGradient, false);
        _backgroundGradient.SetGradient(context.bodyBackgroundGradient, false);
    }

    public class Context
    {
        public string titleLocalizationKey = "";

        /// <summary>As it is shown.</summary>
        public int level;
        public bool hasPremiumTitle;
        /// <summary>
        /// The source of the preview: each Refresh instantiates it anew.
        /// </summary>
        public SceneObject cueTemplate = null!;
        public Gradient bodyBackgroundGradient = null!;
        public Gradient levelBackgroundGradient = null!;
    }
}
