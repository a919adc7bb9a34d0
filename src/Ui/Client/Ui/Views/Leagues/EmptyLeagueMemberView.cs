namespace Client.Ui.Views.Leagues;

/// <summary>A place that nobody has taken yet.</summary>
public class EmptyLeagueMemberView : BaseLeagueMemberView;
