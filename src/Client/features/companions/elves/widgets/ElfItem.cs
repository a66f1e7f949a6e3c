namespace com.game.module.Elf;

/// <summary>One elf in a list or slot: the piece "elf-cell". A cell may lack any of the marks; their switches then do nothing.</summary>
public sealed class ElfItem
{
    private const int StarWidth = 15, TouchSide = 80;

    private Sprite spr_icon = null!, spr_Type = null!, spr_pzk = null!;
    private Sprite[] stars = [];
    private Grid m_StarGrid = null!;
    private Label lab_lvl = null!;

    public ElfItem() { }

    public ElfItem(SceneObject cell) => gameobject = cell;

    public SysElfVo? m_SysElfVo { get; private set; }
    public PElf? m_ElfVo { get; private set; }
    public PElfSoul? m_ElfSoulVo { get; private set; }
    public UIWidgetContainer m_button { get; private set; } = null!;

    public SceneObject gameobject
    {
        get;
        set
        {
            field = value;
            spr_icon = value.Get<Sprite>("icon")!;
            spr_pzk = value.Get<Sprite>("pzk")!;
            lab_lvl = value.Get<Label>("lvl")!;
            spr_Type = value.Get<Sprite>("lvl/type")!;
            MakeStars(value.Get<Grid>("stars")!);
            m_button = value.GetOrAdd<UIWidgetContainer>();
            value.GetOrAdd<BoxCollider>().Size = new(TouchSide);
            Select = false;
            SetZheZhao(false);
            SetTxt(false);
        }
    } = null!;

    public bool Select
    {
        get;
        set => Switch("select", field = value);
    }

    public void SetSysElfVo(uint id) => SetSysElfVo(ElfMode.KindOf(id));

    public void SetSysElfVo(SysElfVo? vo)
    {
        m_SysElfVo = vo;
        InitInfo();
        if (vo == null) return;
        spr_icon.SetItemIcon(vo.pic);
        SetStar((int)vo.initial);
        spr_pzk.SpriteName = GetQltyName(vo.qlty);
        spr_Type.SpriteName = ElfMode.ElfTypeIconByType(vo.type);
        lab_lvl.Text = "";
    }

    public void SetPElfVo(PElf? vo)
    {
        m_ElfVo = vo;
        if (vo == null) SetSysElfVo(null);
        else ShowOwned(vo.elfId, vo.star, vo.lvl);
    }

    public void SetPElfVo(PElfSoul? vo)
    {
        m_ElfSoulVo = vo;
        if (vo == null) SetSysElfVo(null);
        else ShowOwned(vo.elfId, vo.star, vo.lvl);
    }

    /// <summary>Empties the cell.</summary>
    public void SetPElfVo()
    {
        m_ElfSoulVo = null;
        m_ElfVo = null;
        SetSysElfVo(null);
    }

    /// <summary>For a place that an elf may take: there the mark "jia" is a plus, shown while it is empty.</summary>
    public void Hold(PElf? elf)
    {
        SetPElfVo(elf);
        JiaObj(elf == null);
    }

    public void InitInfo()
    {
        foreach (var part in (ReadOnlySpan<Component>)[lab_lvl, m_StarGrid, spr_pzk, spr_icon]) part.Object.SetActive(m_SysElfVo != null);
    }

    public void SetStar(int n) => stars.Light(n);

    /// <summary>In the team.</summary>
    public void JiaObj(bool v) => Switch("jia", v);

    /// <summary>The red dot.</summary>
    public void HHHD(bool v) => Switch("hhhd", v);

    /// <summary>Attached to another elf.</summary>
    public void FuLin(bool v) => Switch("fulin", v);

    /// <summary>The veil.</summary>
    public void SetZheZhao(bool v) => Switch("zhezhao", v);

    public void SetTxt(bool v) => Switch("lab_txt", v);

    /// <summary>So many soul pieces, of those that the kind takes.</summary>
    public void SetNum(int n)
    {
        var need = m_SysElfVo?.compound_soul ?? 0;
        gameobject.Get<ProgressBar>("zhezhao/sli_num")?.Value = (float)n / Math.Max(1, need);
        gameobject.Get<Label>("zhezhao/lab_num")?.Text = $"{n}/{need}";
        SetZheZhao(true);
    }

    public static string GetQltyName(int qlty) => qlty switch
    {
        ElfMode.N => UIUtils.getItemFrameNameByColor(1),
        ElfMode.R or ElfMode.SR or ElfMode.SSR => UIUtils.getItemFrameNameByColor(qlty + 1),
        _ => "",
    };

    internal static ElfItem[] On(IEnumerable<SceneObject> cells) => [.. cells.Select(static cell => new ElfItem(cell))];

    /// <summary>One kind in each cell; cells that are left over are hidden.</summary>
    internal static void ShowKinds(ElfItem[] cells, int[] kinds)
    {
        foreach (var (i, cell) in cells.Index())
        {
            cell.gameobject.SetActive(i < kinds.Length);
            if (i < kinds.Length) cell.SetSysElfVo((uint)kinds[i]);
        }
    }

    private void ShowOwned(uint elfId, int star, uint level)
    {
        SetSysElfVo(elfId);
        SetStar(star);
        lab_lvl.Text = $"{level}";
    }

    private void MakeStars(Grid grid)
    {
        m_StarGrid = grid;
        grid.CellWidth = StarWidth;
        while (grid.Object.Children.Count < ElfMode.TopStar) SceneObject.Copy(grid.FindChild("star")!, grid.Object, keepPose: true);
        stars = [.. grid.Object.Children.Select(static star => star.Get<Sprite>()!)];
        grid.Reposition();
    }

    private void Switch(string mark, bool isShown) => gameobject.Find(mark)?.SetActive(isShown);
}

/// <summary>A row of a list that is an elf's cell.</summary>
public sealed class ElfRow : ListRow
{
    public ElfItem Cell => field ??= new(Object);
}
