namespace com.game.module.Map;

/// <summary>Which sign stands over the name of an NPC on the map.</summary>
public sealed class MapViewMode : BaseMode<MapViewMode>
{
    public string IconUrl(int id) => id switch
    {
        100002 => "btn_jiehun_1",
        100006 => "btn_qianghua_1",
        100009 => "btn_zudui_1",
        100102 => "btn_tcfb_1",
        100115 => "icon_shch_1",
        100143 => "btn_paihangbang_1",
        100144 => "btn_beibao_1",
        100145 => "btn_gonghui_1",
        100151 => "btn_chengjiu_1",
        100152 => "btn_chengjiu_2",
        _ => "",
    };
}
