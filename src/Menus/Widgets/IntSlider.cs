using Orvex;

namespace Client.Ui;

public interface ISlider<out T>
{
    event Action<T>? onValueChanged;

    T value { get; }
}

/// <summary>Makes the slider beside it choose whole numbers.</summary>
public sealed class IntSlider : KelvoBehavior, ISlider<int>
{
    public event Action<int>? onValueChanged;

    public int value { get; private set; }

    private Slider targetSlider => GetOrAdd<Slider>();

    public void Prepare(int min, int max, int initial)
    {
        if (max < min)
            throw new Exception("max value must be greater than or equal to min value");
        if (initial < min || initial > max)
            throw new Exception("initial value must be between min and max values");
        targetSlider.isWhole = true;
        targetSlider.min = min;
        targetSlider.max = max;
        targetSlider.value = value = initial;
    }

    protected override void OnEnabled() => targetSlider.onValueChanged += OnValueChanged;

    protected override void OnDisabled() => targetSlider.onValueChanged -= OnValueChanged;

    private void OnValueChanged(float sliderValue)
    {
        value = (int)MathF.Round(sliderValue);
        onValueChanged?.Invoke(value);
    }
}
