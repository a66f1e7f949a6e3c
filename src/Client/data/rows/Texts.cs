namespace com.game.data;

/// <summary>Server error codes and their texts.</summary>
public partial class SysErrorCodeVo
{
    public uint unikey;
    public int id;
    public string desc;
}

/// <summary>Rumour templates.</summary>
public partial class SysRumor
{
    public uint unikey;
    public int id, type;
    public string title, format, link;
    public int beizhu;
    public uint[] pos;
}

/// <summary>Tips by level.</summary>
public partial class SysTipsVo
{
    public uint unikey;
    public int lvl;
    public string interval, content, tips;
}
