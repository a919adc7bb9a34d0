namespace QuarnMobile.Ui.MenuSystem;

public interface ICanvasOrderChangerMenuComponent
{
    void SetSortOrder(int sortOrder);
}
