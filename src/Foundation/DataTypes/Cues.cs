namespace Common.DataTypes;

public enum CueRarity
{
    Beginner = 0,
    Common = 1,
    Rare = 2,
    Epic = 3,
}

[Serializable]
public class CueLevelSpecification
{
    public float force;
    public float accuracy;
    public float bounce;
    public float spin;
}

public class CuePredictParameters
{
    public float accuracyPredictCoefficient;
    public float bouncePredictCoefficient;
}

/// <summary>When a cue of the collection drops.</summary>
public abstract class DropCondition
{
    public int clubIndex;
}

public class ClubDropCondition : DropCondition;

public class PremiumDropCondition : DropCondition
{
    public ISource[] sources = null!;

    public interface ISource;

    public class ProgressionOfferSource : ISource
    {
        public string offerKey = null!;
    }

    public class SeasonSource : ISource
    {
        public string seasonKey = null!;
    }

    public class DailyCheckInSource : ISource;
}
