/*
 * Reads a guide's steps from XML and runs them in order. Each step is given RunNext as its way
 * onward; RunNext leaves the present step, moves index on and starts the next, until none is left
 * and Stop closes the guide's view. ParseNode must come before Run.
 */
namespace com.game.module.Guide;

/// <summary>One guide: its steps, and how far it has come.</summary>
public sealed partial class GuideScriptEntry : IParseNode
{
    private readonly List<GuideScriptAction> actions = [];

    /// <summary>After so many seconds a step does by itself what the player was asked to; 0 for never.</summary>
    private float autoTime;
    private Timer? cTask;
    private int index = -1;
    private bool isRun;

    public bool isforce { get; private set; }

    private GuideScriptAction? Current => actions.ElementAtOrDefault(index);

    public void ParseNode(XMLNode node)
    {
        actions.Clear();
        isforce = node.Attribute("isforce") == "1";
        autoTime = node.Number("auto");
        foreach (var step in node.GetNodeList("action") ?? [])
        {
            // TryParse also takes a bare number, such as "99", so IsDefined must turn away those
            // that stand for no step.
            if (!Enum.TryParse(step.Needed("type"), ignoreCase: true, out GuideScriptActionType type) || !Enum.IsDefined(type))
                throw new FormatException($"a guide has no step \"{step.Attribute("type")}\"");
            var action = GuideScriptAction.Create(type, RunNext);
            action.ParseNode(step);
            actions.Add(action);
        }
    }

    public void Run()
    {
        if (isforce) GuideScriptManager.StopHero();
        isRun = true;
        index = -1;
        RunNext();
    }

    public void Stop()
    {
        // Cleared first, so a step that calls RunNext while it is being left starts nothing.
        isRun = false;
        LeaveStep();
        GuideView.Existing?.CloseView();
    }

    private void RunNext()
    {
        if (!isRun) return;
        LeaveStep();
        index++;
        if (Current is not { } step)
        {
            Stop();
            return;
        }
        // Set before the step runs: if a step calls RunNext from within Run, LeaveStep can then
        // cancel this timer and not a later step's.
        if (autoTime > 0) cTask = Timers.After(autoTime, step.AutoRun);
        step.Run();
    }

    private void LeaveStep()
    {
        cTask?.Cancel();
        Current?.Leave();
    }
}
