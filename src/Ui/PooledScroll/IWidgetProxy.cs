namespace QuarnMobile.Ui.PooledScroll;

/// <summary>One entry of a list; it has a widget only while it can be seen.</summary>
public interface IWidgetProxy
{
    WidgetPlaceholder placeholder { get; }
    bool hasWidget { get; }

    void SetPlaceholder(WidgetPlaceholder widgetPlaceholder);

    void RefreshPosition();

    void Show();

    void Hide();
}
