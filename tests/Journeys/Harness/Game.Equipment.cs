using Client.Ui.Equipment;
using Client.Ui.MainMenu;
using Client.Ui.Views.Equipment;

namespace Journeys;

// the way to a piece of equipment
partial class Game
{
    /// <summary>From the lobby.</summary>
    public EquipmentMenu OpenEquipment(SectionMode section = SectionMode.CuesCollection)
    {
        Click<MainMenu>(menu => menu.equipmentcClickRegistrator);
        Click<EquipmentMenu>(menu => menu.navigationWidget.GetToggleController(section));
        Wait(.5);
        return Await<EquipmentMenu>();
    }

    /// <summary>Scrolls to an entry of a strip and clicks it.</summary>
    public void OpenCard(ICollectionCard card)
    {
        ScrollTo(card.placeholder);
        Wait(.7);
        Click(Do(() => card.placeholder.rectTransform.worldRect.center));
    }
}
