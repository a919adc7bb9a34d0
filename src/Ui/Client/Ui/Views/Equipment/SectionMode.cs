/*
 * Names the equipment sections; an unset value means CuesCollection, 0.
 */
namespace Client.Ui.Views.Equipment;

public enum SectionMode
{
    CuesCollection,
    Assistants,
    Boosters,
    Reactions,
}
