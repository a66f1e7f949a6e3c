namespace Lanternvale.Engine;

/// <summary>
/// Runs one kind of step for the components that run, in the order in which they joined. A component that stops running
/// is passed over and leaves at the end of the walk, so that crowds may come and go at no cost.
/// </summary>
internal sealed class StepList(byte mark, Action<Component> step)
{
    private readonly List<Component> _members = [];
    private Predicate<Component>? _leaves;
    private bool _someLeft;

    public void Add(Component component)
    {
        if ((component.StepMarks & mark) != 0) return; // stopped and runs again within one frame
        component.StepMarks |= mark;
        _members.Add(component);
    }

    public void Run()
    {
        var count = _members.Count; // what joins during the walk starts with the next frame
        for (var i = 0; i < count; i++)
        {
            if (_members[i].Running) RunOne(_members[i]);
            else _someLeft = true;
        }
        if (_someLeft) _members.RemoveAll(_leaves ??= Leaves);
        _someLeft = false;
    }

    public void Clear()
    {
        foreach (var member in _members) member.StepMarks &= (byte)~mark;
        _members.Clear();
    }

    private bool Leaves(Component component)
    {
        if (component.Running) return false;
        component.StepMarks &= (byte)~mark;
        return true;
    }

    private void RunOne(Component component)
    {
        try
        {
            if (!component.Started)
            {
                component.Started = true;
                component.CallStart();
                if (!component.Running) return;
            }
            step(component);
        }
        catch (Exception error) { Log.Exception(error, component.ToString()); }
    }
}
