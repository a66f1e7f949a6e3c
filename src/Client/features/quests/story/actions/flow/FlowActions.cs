namespace com.game.module.Story;

public partial class DelayAction : BaseAction
{
    private float value;
    private double createTime;

    public override bool CanInterrupt => Clock.Time >= createTime + value;

    public override void ParseNode(XMLNode node) => value = node.Number("value");

    public override void Run() => createTime = Clock.Time;
}

/// <summary>Begins a guide a second later, by when the story should be over.</summary>
public partial class GuideAction : BaseAction
{
    private const uint MapWithoutGuides = 30001;

    private int id;

    public override void ParseNode(XMLNode node) => id = node.Needed<int>("id");

    public override void Run()
    {
        if (MeVo.instance.mapId != MapWithoutGuides) Timers.After(1, () => GuideScriptManager.Instance.BeginScript(id));
    }
}

/// <summary>Ends the story and leaves for another map.</summary>
public partial class MapChangeAction : BaseAction
{
    private uint targetId;

    public override void ParseNode(XMLNode node) => targetId = node.Value<uint>("target_id");

    public override void Run()
    {
        MapMode.Instance.SetOut(targetId);
        if (MapMode.IsChangingScene && !MapControl.IsMirrorCopy(targetId)) StartLoadingView.Instance.OpenView(); // after a refusal nothing would close it
        Story.ForceStop();
    }
}

/// <summary>Ends the story and leaves the dungeon.</summary>
public partial class LeaveDungeonAction : BaseAction
{
    public override void Run()
    {
        StartLoadingView.Instance.OpenView();
        Story.ForceStop();
        CopyMode.Instance.ApplyQuitCopy();
    }
}
