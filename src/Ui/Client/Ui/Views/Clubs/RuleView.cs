/*
 * Pairs a rule's label with its value, both as text.
 */
namespace Client.Ui.Views.Clubs;

public class RuleView
{
    public string label;
    public string value;
}
