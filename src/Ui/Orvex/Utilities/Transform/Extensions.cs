using Orvex;

namespace QuarnMobile.Orvex.Utilities.Transform;

using Transform = global::Orvex.Transform;

public static class Extensions
{
    /// <summary>
    /// Makes the root hold exactly so many copies of the original. Copies that are there already stay as they are;
    /// whatever else stands there goes.
    /// </summary>
    public static T[] ResizeGrid<T>(this Transform root, T prefab, int size, Action<T, int>? onFill = null) where T : Component
    {
        root.RemoveInvalidChildren<T>(prefab.sceneObject.id);
        root.RemoveExcessChildren(size);
        var items = root.ResizePreparedGrid(prefab, size);
        for (var i = 0; i < items.Length && onFill != null; i++)
            onFill(items[i], i);
        return items;
    }

    /// <summary>The same for a single copy.</summary>
    public static T ResizeGrid<T>(this Transform root, T prefab, Action<T>? onFill = null) where T : Component
    {
        var item = root.ResizeGrid(prefab, 1)[0];
        onFill?.Invoke(item);
        return item;
    }

    /// <summary>For a root on which nothing but copies of the original stands.</summary>
    public static T[] ResizePreparedGrid<T>(this Transform root, T prefab, int size) where T : Component
    {
        if (size < root.childCount)
            throw new Exception("Grid is not prepared");
        var items = new T[size];
        var count = root.childCount;
        for (var i = 0; i < size; i++)
            items[i] = i < count
                ? root.GetChild(i).GetComponent<T>() ?? throw new Exception("No matching component found in child")
                : Create(root, prefab);
        return items;
    }

    public static void RemoveInvalidChildren<T>(this Transform root, int prefabId) where T : Component
    {
        for (var i = root.childCount - 1; i >= 0; i--)
            if (root.GetChild(i).GetComponent<T>() == null || root.GetChild(i).GetComponent<PrefabIdHolder>()?.id != prefabId)
                root.DestroyChild(i);
    }

    public static void RemoveExcessChildren(this Transform root, int desiredCount)
    {
        while (root.childCount > desiredCount)
            root.DestroyChild(root.childCount - 1);
    }

    /// <summary>The child leaves its parent at once and dies at the end of the frame.</summary>
    public static void DestroyChild(this Transform transform, int childIndex) => transform.GetChild(childIndex).sceneObject.Destroy();

    public static void DestroyChildren(this Transform transform) => transform.RemoveExcessChildren(0);

    private static T Create<T>(Transform root, T prefab) where T : Component
    {
        var item = prefab.Instantiate(root);
        item.sceneObject.AddComponent<PrefabIdHolder>().Init(prefab.sceneObject.id);
        return item;
    }

    /// <summary>Tells from which original a child was copied.</summary>
    public sealed class PrefabIdHolder : Component
    {
        private int? _id;

        public int id => _id!.Value;

        public void Init(int prefabId)
        {
            if (_id != null)
                throw new Exception("PrefabIdHolder is already initialized");
            _id = prefabId;
        }
    }
}
