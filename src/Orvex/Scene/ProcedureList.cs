using System.Collections;

namespace Orvex;

internal sealed class ProcedureList(Engine engine)
{
    private readonly List<Procedure> _items = [];

    public Procedure Start(KelvoBehavior owner, IEnumerator routine)
    {
        var procedure = new Procedure(owner, routine);
        if (!owner.sceneObject.activeInHierarchy)
        {
            engine.log.Error($"A procedure can't start on the inactive object {owner.name}");
            procedure.Stop();
            return procedure;
        }
        Step(procedure);
        if (procedure.isRunning)
            _items.Add(procedure);
        return procedure;
    }

    public void StopAll(KelvoBehavior owner)
    {
        for (var i = 0; i < _items.Count; i++)
            if (_items[i].owner == owner)
                _items[i].Stop();
    }

    public void Run()
    {
        var count = _items.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var procedure = _items[i];
            if (procedure.owner.isDestroyed || !procedure.owner.sceneObject.activeInHierarchy)
                procedure.Stop();
            else
                Step(procedure);
            if (procedure.isRunning)
                _items[kept++] = procedure;
        }
        _items.RemoveRange(kept, count - kept);
    }

    private void Step(Procedure procedure)
    {
        try
        {
            procedure.Step(engine.frame);
        }
        catch (Exception exception)
        {
            procedure.Stop();
            engine.log.Exception(exception);
        }
    }
}
