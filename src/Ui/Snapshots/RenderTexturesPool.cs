using Orvex;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>Textures of one size. It grows when all are lent out, and never shrinks.</summary>
public sealed class RenderTexturesPool : IRenderTexturesPool, IDisposable
{
    private readonly List<RenderTexture> _pool = [];
    private readonly Stack<int> _indicesInPool = new();
    private readonly int _width;
    private readonly int _height;

    public RenderTexturesPool(int width, int height, int count)
    {
        (_width, _height) = (width, height);
        for (var i = 0; i < count; i++)
            AddTexture();
    }

    public int availableTexturesCount => _indicesInPool.Count;

    public RenderTexture Get()
    {
        if (_indicesInPool.Count == 0)
        {
            Engine.current.log.Message("RenderTextures pool is empty");
            AddTexture();
        }
        var texture = _pool[_indicesInPool.Pop()];
        texture.Discard();
        return texture;
    }

    public void Return(RenderTexture renderTexture)
    {
        var index = _pool.IndexOf(renderTexture);
        if (index < 0)
            throw new Exception("Illegal texture passed for release");
        _indicesInPool.Push(index);
    }

    public void Dispose()
    {
        foreach (var texture in _pool)
            texture.Dispose();
        _pool.Clear();
        _indicesInPool.Clear();
    }

    private void AddTexture()
    {
        _indicesInPool.Push(_pool.Count);
        _pool.Add(Engine.current.renderer.CreateTexture(_width, _height));
    }
}
