namespace com.game.module.Story;

/// <summary>Actions side by side; done when the last of them is.</summary>
public partial class GroupAction : BaseAction
{
    private readonly List<BaseAction> actionList = [], delList = [];

    public override bool CanInterrupt
    {
        get
        {
            for (var i = actionList.Count - 1; i >= 0; i--)
            {
                var child = actionList[i];
                if (!child.CanInterrupt) continue;
                child.AfterPlayed();
                actionList.RemoveAt(i);
                delList.Add(child);
            }
            return actionList.Count == 0;
        }
    }

    /// <summary>All that is left are lines without a delay, which nothing else would end.</summary>
    public override bool MannualSwitch =>
        actionList is [_, ..] && actionList.TrueForAll(static child => child is TalkAction { WaitsForTap: true } or GroupAction { MannualSwitch: true });
    public override bool CanMannualSwitch => actionList.TrueForAll(static child => child.CanMannualSwitch);

    public override void ParseNode(XMLNode node) => actionList.AddRange(Story.GetActionListByXmlNode(node, "action"));

    public override void Run()
    {
        for (var i = 0; i < actionList.Count; i++) actionList[i].Run(); // one of them may end the story, which empties the list
    }

    public override void Update() => actionList.ForEach(static child => child.Update());

    public override void AfterPlayed() => actionList.ForEach(static child => child.AfterPlayed());

    public override void Clear()
    {
        foreach (var child in actionList.Concat(delList)) child.Clear();
        actionList.Clear();
        delList.Clear();
    }
}
