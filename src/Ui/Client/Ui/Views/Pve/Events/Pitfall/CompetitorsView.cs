namespace Client.Ui.Views.Pve.Events.Pitfall;

/// <summary>The bots that the player has to outlast.</summary>
public class CompetitorsView
{
    public int initialTotalBotsQuantity;
    public int totalBotsQuantity;
    public List<MemberView> fallingMembers;
    public List<MemberView> jumpingMembers;
}
