/*
 * Splits league members into promotion, default and demotion zones.
 */
namespace Client.Ui.Views.Leagues;

public class LeagueMembersView
{
    /// <summary>
    /// May be null, unlike the default zone; check it before iterating.
    /// </summary>
    public BaseLeagueMemberView[]? promotionZoneMemberViews;
    public BaseLeagueMemberView[] defaultZoneMemberViews;
    public BaseLeagueMemberView[]? demotionZoneMemberViews;
}
