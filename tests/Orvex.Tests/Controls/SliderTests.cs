using System.Numerics;

namespace Orvex;

public class SliderTests
{
    [Fact]
    public void ItFollowsThePointerInWholeStepsAndTellsEachOnce()
    {
        var engine = new Engine();
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        var slider = new SceneObject("slider", canvas).AddComponent<Slider>();
        slider.rect.sizeDelta = new Vector2(100, 20);
        slider.sceneObject.AddComponent<TouchArea>();
        slider.handle = new SceneObject("handle", slider.sceneObject).rect;
        (slider.isWhole, slider.max) = (true, 10);
        var values = new List<float>();
        slider.onValueChanged += values.Add;

        var middle = new Vector2(960, 540);
        engine.pointer.Press(0, middle);
        engine.Step();
        engine.pointer.Move(0, middle + new Vector2(3, 0));
        engine.Step();
        engine.pointer.Move(0, middle + new Vector2(300, 0));
        engine.Step();
        Assert.Equal([5, 10], values);
        Assert.Equal(50, slider.handle.localPosition.X);
        slider.max = 7;
        Assert.Equal(7, slider.value);
    }
}
