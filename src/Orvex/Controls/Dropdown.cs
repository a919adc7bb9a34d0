namespace Orvex;

/// <summary>One choice of several texts. A click opens the list, in which each option is a copy of the item.</summary>
public sealed class Dropdown : KelvoBehavior, IButton, IPointerClick
{
    private readonly List<string> _options = [];
    private readonly List<SceneObject> _items = [];
    private int _index;

    public event Action<int>? onValueChanged;

    public IReadOnlyList<string> options => _options;

    /// <summary>Shows the chosen option.</summary>
    public Text? label { get; set; }

    /// <summary>Off until the dropdown opens; takes the items.</summary>
    public SceneObject? list { get; set; }

    /// <summary>Builds the item of an option, which has to be a touch target.</summary>
    public Func<string, Node>? item { get; set; }

    public int index
    {
        get => _index;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, _options.Count - 1));
            if (_index == value)
                return;
            _index = value;
            Refresh();
            onValueChanged?.Invoke(value);
        }
    }

    /// <summary>The choice stays at its place in the list.</summary>
    public void SetOptions(IEnumerable<string> options)
    {
        _options.Clear();
        _options.AddRange(options);
        Close();
        Refresh();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_items.Count > 0)
            Close();
        else
            Open();
    }

    public void Open()
    {
        if (list == null || item == null)
            return;
        list.SetActive(true);
        for (var i = 0; i < _options.Count; i++)
        {
            var node = item(_options[i]);
            node.With<DropdownItem>(choice => (choice.owner, choice.index) = (this, _items.Count));
            new Node(list).Add(node);
            _items.Add(node.sceneObject);
        }
    }

    public void Close()
    {
        foreach (var item in _items)
            item.Destroy();
        _items.Clear();
        list?.SetActive(false);
    }

    protected override void OnDisabled() => Close();

    private void Refresh()
    {
        if (label != null)
            label.text = _index < _options.Count ? _options[_index] : "";
    }
}

internal sealed class DropdownItem : Component, IButton, IPointerClick
{
    public Dropdown? owner { get; set; }
    public int index { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        owner!.index = index;
        owner.Close();
    }
}
