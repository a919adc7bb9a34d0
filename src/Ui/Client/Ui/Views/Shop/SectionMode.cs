/*
 * Names the shop sections, counted up from 100, so Offers is 101 and Cues 104.
 */
namespace Client.Ui.Views.Shop;

public enum SectionMode
{
    Currency = 100,
    Offers,
    CoreParametersBoosters,
    LootBoxes,
    Cues,
}
