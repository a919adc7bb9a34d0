namespace Common.DataTypes;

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
