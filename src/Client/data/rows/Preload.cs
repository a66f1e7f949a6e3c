/*
 * Holds plain data rows for preloading and sub-packages; priority is signed in SysReadyLoadVo but
 * unsigned in SysSubcontractVo, so sorting them together needs a common type.
 */
namespace com.game.data;

/// <summary>Interface preload list.</summary>
public partial class SysPreLoadVo
{
    public uint unikey, id;
    public string ui;
}

/// <summary>Resource preload entries.</summary>
public partial class SysReadyLoadVo
{
    public uint unikey;
    public int id, maintype, subtype;
    public string mainid, subid;
    public int priority, job;
}

/// <summary>Sub-packages.</summary>
public partial class SysSubcontractVo
{
    public uint unikey, id;
    public string url, re_url;
    public uint priority, is_tan;
}
