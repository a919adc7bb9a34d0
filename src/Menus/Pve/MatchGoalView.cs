/*
 * Carries one match goal as icon and text, ready to show.
 */
using Orvex;

namespace Client.Ui.Views.Pve.Goals;

public class MatchGoalView
{
    public Sprite? icon;
    public string valueText;
}
