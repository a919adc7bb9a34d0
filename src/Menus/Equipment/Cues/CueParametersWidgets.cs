using System.Collections;
using Art.Theme;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.DataTypes;
using Orvex;
using static Orvex.Nodes;

namespace Client.Ui.Equipment;

/// <summary>One of the four things that tell cues apart.</summary>
public sealed record CueParameter(string icon, string titleKey, Func<CueLevelSpecification, float> valueOf, Func<RankBonusesView, float> bonusOf)
{
    public static readonly CueParameter force = new("booster blast hit", "CueForce", level => level.force, rank => rank.force);
    public static readonly CueParameter accuracy = new("booster extra accuracy", "CueAccuracy", level => level.accuracy, rank => rank.accuracy);
    public static readonly CueParameter bounce = new("bounce", "CueBounce", level => level.bounce, rank => rank.bounce);
    public static readonly CueParameter spin = new("booster reverse step", "CueSpin", level => level.spin, rank => rank.spin);
    public static readonly CueParameter[] all = [force, accuracy, bounce, spin];

    public float Of(Cue cue, Index levelIndex) => valueOf(cue.cueLevelSpecificationViewValues[levelIndex]);
}

/// <summary>What a cue can do now, with the bonus of the player's rank, and what it could at its last level.</summary>
public abstract class BaseCueParametersWidget(bool showsUpgrade) : KelvoBehavior
{
    private CueParameterWidget[] _rows;

    /// <summary>Force, accuracy, bounce and spin.</summary>
    public IReadOnlyList<CueParameterWidget> rows => _rows;

    public void Prepare(Context context) => Array.ForEach(_rows, row => row.Prepare(context.cue, context.rankBonusesView));

    protected override Node Build()
        => Column(Many(CueParameter.all.Length, i => new CueParameterWidget(CueParameter.all[i], showsUpgrade), out _rows)).Stretch().Spacing(Space.Small);

    public sealed record Context(Cue cue, RankBonusesView rankBonusesView);
}

public sealed class CueParametersWithOutUpgradeWidget() : BaseCueParametersWidget(showsUpgrade: false);

/// <summary>Also shows what the next level adds, once there are cards enough for it.</summary>
public sealed class CueParametersWidget() : BaseCueParametersWidget(showsUpgrade: true)
{
    private const float DelayBetweenParametersUpgrades = .25f;

    /// <summary>Raises the rows that the next level changes, one after another.</summary>
    public IEnumerator UpgradeAnimationProcess()
    {
        var rising = new List<Procedure>();
        foreach (var row in rows.Where(row => row.isRaisedByUpgrade))
        {
            rising.Add(StartProcedure(row.AnimateParameterUpgrade()));
            yield return new WaitSeconds(DelayBetweenParametersUpgrades);
        }
        yield return new WaitUntil(() => !rising.Exists(row => row.isRunning));
    }
}
