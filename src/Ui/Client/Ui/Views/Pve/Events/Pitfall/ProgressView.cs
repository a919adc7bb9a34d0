/*
 * Shows Pitfall points reached out of the maximum.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class ProgressView
{
    public int maxPoints;
    public int points;
}
