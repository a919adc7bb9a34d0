/*
 * Fills a card with a cue's preview, name, rarity and level progress. Prepare refreshes the
 * progress on each call but rebuilds the rest only when the cue's key changes. Build also lays
 * down the rects that tutorialPositionSources hands out, so that property is unset until the card
 * is built.
 */
using Art.Theme;
using Client.Ui.Views.Equipment;
using Common.Localization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>A whole cue on the ground of its rarity, with its name and level.</summary>
public sealed class CuePreviewCardWidget(float width, float height) : KelvoBehavior
{
    public const float Width = 632;

    private Text _title;
    private Text _rarityText;
    private Surface _ground;
    private CueExperienceWidget _cueExperienceWidget;
    private RectTransform _previewRoot;
    private ParticleSystem _sparks;
    private string? _currentCueKey;

    public CuePreviewCardWidget() : this(Width, 204) { }

    public CueExperienceWidget cueExperienceWidget => _cueExperienceWidget;
    public TutorialPositionSources tutorialPositionSources { get; private set; }

    public void Prepare(Cue cue)
    {
        _cueExperienceWidget.Prepare(new(cue));
        // More cards or a new level of the same cue end here, so that its preview isn't made
        // again. A title style or rarity that changes under the same key doesn't show until
        // another cue has been prepared in between.
        if (_currentCueKey == cue.cueKey)
            return;
        _currentCueKey = cue.cueKey;
        // The old preview has to go first, or two cues would lie over each other.
        _previewRoot.DestroyChildren();
        cue.previewPrefab.Instantiate(_previewRoot).rect.Stretch();
        _title.text = Texts.Get(cue.cueKey);
        _title.corners = cue.hasPremiumTitle ? CornerColors.Vertical(Palette.honey.Lit(10).ToColor(), Palette.honey.ToColor()) : null;
        _rarityText.text = Texts.Get(cue.cueRarityView.localizationKey);
        // deep enough for the light letters on it
        var ground = cue.cueRarityView.Ground(Corner.Hollow);
        _ground.picture = ground with { color = ground.color.Darker(14) };
        // The experience widget's Context carries no rarity, so the ball is coloured here.
        _cueExperienceWidget.SetRarity(cue.cueRarityView.rarity);
    }

    public void Celebrate() => _sparks.Play();

    protected override Node Build()
    {
        // The two boxes have no size: they only mark the top and bottom edge of the progress for
        // the tutorial.
        var experience = New(static () => new CueExperienceWidget(), out _cueExperienceWidget).Width(300).Add(
            Box().At(Anchor.Top).Size(0, 0).As(out RectTransform experienceTop), Box().At(Anchor.Bottom).Size(0, 0).As(out RectTransform experienceBottom));
        var preview = Box().At(Anchor.Bottom, 0, height * .43f - 48).Size(width * .9f, height * .14f).As(out _previewRoot);
        var card = Box(
            Row(Column(Shadowed(CardTitle).As(out _title), Shadowed(Strong).As(out _rarityText)).Align(Anchor.Left).Width(0).Flex(), experience)
                .Spacing(Space.Row).Fill(Space.Cards, Space.Row, Space.Cards, height - 104),
            preview,
            Sparks(Palette.honey, out _sparks));
        tutorialPositionSources = new(card.rect, experienceTop, experienceBottom);
        return card.As(out _ground).Size(width, height);

        static Node Shadowed(TextStyle style) => Text("", style).With<Text>(text => text.shadow = Palette.shade.Fade(.4f).ToColor());
    }

    public sealed record TutorialPositionSources(RectTransform outline, RectTransform experienceTop, RectTransform experienceBottom);
}
