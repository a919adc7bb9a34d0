/*
 * Wraps the assistants in one object for the equipment view.
 */
namespace Client.Ui.Views.Equipment;

public class AssistantsCollectionView
{
    public AssistantView[] assistants;
}
