namespace com.world.bases;

// Up to three titles, one on top of the other, over the head.
public partial class PlayerDisplay
{
    private const int Slots = 3;

    public SceneObject? GoTitle { get; set; }

    public virtual void SetTitleId(List<uint>? list)
    {
        if (GoTitle is not { IsDestroyed: false } head) return;
        foreach (var widget in head.GetAllBelow<Widget>(includeInactive: true)) widget.Enabled = false;
        var top = 0f;
        for (var slot = 0; slot < Slots; slot++)
        {
            if (slot >= (list?.Count ?? 0)) head.Find($"{slot}")?.SetActive(false);
            else if (SetTitleInfo(head, list![slot], slot) is { } picture)
            {
                picture.Object.Parent!.Transform.LocalPosition = new(0, top + picture.Height / 2f, 0);
                top += picture.Height;
            }
        }
        if (IsUnwanted) head.SetActive(false);
    }

    /// <summary>Fills one place of a title head and answers its picture; nothing for an unknown title.</summary>
    public static Sprite? SetTitleInfo(SceneObject go, uint titleId, int index)
    {
        if (BaseDataMgr.instance.Find<SysTitleVo>(titleId) is { } title)
        {
            go.SetActive(title.res_id != 0);
            return title.res_id == 0 ? null : Show(go, index, $"{title.res_id}", 0, 0);
        }
        if (BaseDataMgr.instance.GetDataById<SysfameVo>(titleId) is not { } fame) return null;
        go.SetActive(true);
        var picture = Show(go, index, $"{fame.res_id}", fame.star, fame.star_height);
        picture?.Enabled = !MapParser.Instance.IsSiege;
        return picture;
    }

    private static Sprite? Show(SceneObject go, int index, string name, int stars, int starHeight)
    {
        if (go.Find($"{index}") is not { } slot || slot.Get<Sprite>("image") is not { } picture) return null;
        slot.SetActive(true);
        picture.Enabled = true;
        picture.SpriteName = name;
        picture.MakePixelPerfect();
        ShowStars(slot.Find("grid"), stars, starHeight + (int)picture.Transform.LocalPosition.Y);
        return picture;
    }

    private static void ShowStars(SceneObject? grid, int stars, int height)
    {
        if (grid == null) return;
        grid.SetActive(stars > 0);
        grid.Transform.LocalPosition = new(0, height, 0);
        for (var i = 0; i < Slots; i++)
        {
            if (grid.Find($"item{i}") is not { } item) continue;
            item.SetActive(i < stars); // the others leave no gap
            item.Get<Sprite>()?.Enabled = i < stars;
        }
        grid.Get<Grid>()?.Reposition();
    }

    /// <summary>Outside of weddings and the wild, titles only show when they change. Answers whether they show.</summary>
    public bool SetTitleVisible(bool val)
    {
        if (GoTitle is not { IsDestroyed: false }) return false;
        var map = MapParser.Instance;
        var shown = val && (map.IsMarryMap || map.MapVo?.type == MapTypeConst.WILD_BOSS_MAP)
            && GetVo()?.IsMeditation() != true && GoBase is { ActiveInWorld: true } && !IsUnwanted;
        GoTitle.SetActive(shown);
        return shown;
    }
}
