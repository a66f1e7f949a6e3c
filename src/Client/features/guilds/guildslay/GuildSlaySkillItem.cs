using System.Numerics;

namespace com.game.module.GuildSlay;

/// <summary>One cell of the hunt's board. Its object is named by its key: ten times the column, plus the row.</summary>
public sealed class GuildSlaySkillItem
{
    /// <summary>The squared reach of a cell in its own units, so that it holds in a window of any size. The corners stay free for diagonals.</summary>
    private const float distance = 25 * 25 + 25 * 25;

    private readonly Sprite icon;
    private readonly SceneObject select;

    public GuildSlaySkillItem(SceneObject obj)
    {
        gameObject = obj;
        icon = obj.Get<Sprite>("icon")!;
        select = obj.Find("select")!;
        ClearIcon();
    }

    public SceneObject gameObject { get; }

    public PGuildSlayElem? Data
    {
        get;
        set
        {
            field = value;
            icon.SpriteName = value == null ? "" : $"{BaseDataMgr.instance.GetDataById<SysGuildSlayElemVo>(value.type)?.icon}";
        }
    }

    public bool IsSelect { get => select.ActiveSelf; set => select.SetActive(value); }

    public static int KeyOf(PGuildSlayElem element) => element.x * 10 + element.y;

    public void ClearIcon() => icon.SpriteName = "";

    /// <param name="position">On the screen.</param>
    public bool CheckPoint(Vector2 position)
    {
        var at = gameObject.Transform.InversePoint(ViewTree.uiCamera.ScreenToWorld(new(position, 0)));
        return at.X * at.X + at.Y * at.Y < distance;
    }

    /// <summary>Of the same kind, and beside it or at a corner.</summary>
    public bool MayFollow(GuildSlaySkillItem last) =>
        Data is { } own && last.Data is { } other && own.type == other.type && Math.Abs(own.x - other.x) <= 1 && Math.Abs(own.y - other.y) <= 1;
}
