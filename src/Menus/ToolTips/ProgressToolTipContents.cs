/*
 * Defines the tool tips about levels, perks, the season assistant and match tokens, each as a pair
 * of a context record with the data and a content class that shows it. Build creates the nodes and
 * keeps those that change in fields, and Fill then writes the context into them, so Fill needs a
 * built content. Most contents are written once per Fill; the one for match tokens also keeps its
 * context and rewrites its text in OnUpdate, because its time runs on.
 */
using Art.Theme;
using Client.Ui.Views;
using QuarnMobile.MathHelpers;
using Common.Localization;
using Common.Ui.TextLocalization;
using Orvex;
using Quarn;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ToolTips.Content;

public sealed record AssistantExperienceToolTipContext(int level);

public sealed class AssistantExperienceToolTipContent : BaseToolTipContent<AssistantExperienceToolTipContext>
{
    private Text _levelText;

    /// <summary>
    /// Only the number in the ball depends on the context; title and body are fixed text keys set
    /// in Build.
    /// </summary>
    public override void Fill(AssistantExperienceToolTipContext context) => _levelText.text = $"{context.level}";

    protected override Node Build() => Beside(
        Ball(Palette.violet, 76, out _levelText), Text("AssistantLevelToolTipTitle", Strong), Text("AssistantLevelToolTipBody", Body));
}

public sealed record CueLevelToolTipContext(Gradient levelBackgroundGradient, int cueLevel);

public sealed class CueLevelToolTipContent : BaseToolTipContent<CueLevelToolTipContext>
{
    /// <summary>
    /// Taken from the box behind the number, so that Fill can colour it anew for each cue level.
    /// </summary>
    private VertexGradient _levelBackground;
    private Text _levelText;

    public override void Fill(CueLevelToolTipContext context)
    {
        _levelBackground.SetGradient(context.levelBackgroundGradient, horizontal: false);
        _levelText.text = $"{context.cueLevel}";
    }

    protected override Node Build() => Beside(
        Stack(
            Box().Fill().On(new Ribbon(Palette.ivory, Corner.Row)).As(out _levelBackground),
            Text("", CardNumber).With<Text>(text => text.color = Palette.cream.ToColor()).As(out _levelText)).Size(76, 76),
        Text("CueLevelToolTipTitle", Strong),
        Text("CueLevelToolTipBody", Body));
}

public sealed record PerksToolTipContext(int commonCardsCount, int rareCardsCount, int epicCardsCount);

public sealed class PerksToolTipContent : BaseToolTipContent<PerksToolTipContext>
{
    private TextLocalization _commonCardsText;
    private TextLocalization _rareCardsText;
    private TextLocalization _epicCardsText;

    /// <summary>
    /// Each rarity is handled on its own: counts of 4, 0 and 1 leave the common and epic lines and
    /// hide the rare one.
    /// </summary>
    public override void Fill(PerksToolTipContext context)
    {
        Fill(_commonCardsText, context.commonCardsCount);
        Fill(_rareCardsText, context.rareCardsCount);
        Fill(_epicCardsText, context.epicCardsCount);
    }

    protected override Node Build() => Lines(
        Text("PerksToolTipTitle", Strong),
        Beside(Icon("cue fern", 48), Pattern("PerksToolTipCommon", Body, out _commonCardsText)),
        Beside(Icon("cue azure", 48), Pattern("PerksToolTipRare", Body, out _rareCardsText)),
        Beside(Icon("cue plum", 48), Pattern("PerksToolTipEpic", Body, out _epicCardsText))).Spacing(Space.Small);

    /// <summary>
    /// Formats the count and hides the whole line, icon included, when there is nothing to count.
    /// </summary>
    private static void Fill(TextLocalization text, int count)
    {
        text.Format(count);
        // Climbs from the text to the column that Beside wraps around the words, and from there to
        // the row that also holds the icon. Another level of nesting in Build or Beside would make
        // this switch the wrong object.
        text.sceneObject.parent!.parent!.SetActive(count > 0);
    }
}

public sealed record SeasonAssistantToolTipContext(Multiplier matchTokensMultiplier);

public sealed class SeasonAssistantToolTipContent : BaseToolTipContent<SeasonAssistantToolTipContext>
{
    private TextLocalization _description;

    /// <summary>
    /// The multiplier is first turned into a string, then passed through Texts.Number, and only
    /// then put into the pattern.
    /// </summary>
    public override void Fill(SeasonAssistantToolTipContext context) => _description.Format(Texts.Number($"{context.matchTokensMultiplier}"));

    protected override Node Build() => Lines(Text("SeasonAssistantToolTipTitle", Strong), Pattern("SeasonAssistantToolTipBody", Body, out _description));
}

/// <summary>
/// The time comes as a provider and not as a value, so that each update can read what is left at
/// that moment.
/// </summary>
public sealed record MatchTokensToolTipContext(int refillStepPoints, IDynamicDataProvider<TimeSpan> timeLeftProvider);

public sealed class MatchTokensToolTipContent : BaseToolTipContent<MatchTokensToolTipContext>
{
    private TextLocalization _description;
    /// <summary>
    /// Null until the first Fill; OnUpdate reads it afterwards.
    /// </summary>
    private MatchTokensToolTipContext? _context;

    public override void Fill(MatchTokensToolTipContext context)
    {
        _context = context;
        // Writes the text at once, so that the size measured right after Fill already counts it.
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        // An update may come before Fill has given a context, and then there is nothing to show.
        if (_context == null)
            return;
        // The builder is borrowed until the method ends, so the formatted time is used up here and
        // not kept.
        using var handle = StringBuilderPool.Get(out var builder);
        var time = TimeHelpers.FormatWithTwoNumbers(_context.timeLeftProvider.value, LocalizationContainer.timePostfixes!, builder);
        // With an empty time the pattern is left alone and the text written before stays.
        if (time.Length > 0)
            _description.Format(_context.refillStepPoints, time);
    }

    protected override Node Build() => Lines(Text("MatchTokensToolTipTitle", Strong), Pattern("MatchTokensToolTipBody", Body, out _description));
}

public sealed record FullMatchTokensToolTipContext;

public sealed class FullMatchTokensToolTipContent : BaseToolTipContent<FullMatchTokensToolTipContext>
{
    /// <summary>
    /// Nothing to write: the record has no data and both texts are fixed keys. The title key is the
    /// one MatchTokensToolTipContent uses.
    /// </summary>
    public override void Fill(FullMatchTokensToolTipContext context)
    {
    }

    protected override Node Build() => Lines(Text("MatchTokensToolTipTitle", Strong), Text("FullMatchTokensToolTipBody", Body));
}
