/*
 * Gives each state of a booster its own record, which BoosterSelectWidget.Refresh tells apart by
 * type.
 */
namespace Client.Ui.Views.Pve.Boosters;

public abstract record BoosterView;

public sealed record LockedBoosterView : BoosterView;

public sealed record TicketsBoosterView(int amount, bool selected) : BoosterView;

public sealed record FreePeriodBoosterView(IDynamicDataProvider<TimeSpan> timeLeftProvider) : BoosterView;
