namespace com.game.module.Polish;

public sealed partial class PolishView
{
    /// <summary>A row: an attribute that the slot has, its lock, and one of the result that waits.</summary>
    public sealed class PolishAttributeObj
    {
        private readonly Label m_attribute1, m_attribute2;
        private readonly Sprite m_LockSprite;

        internal PolishAttributeObj(SceneObject row, Action<PolishAttributeObj> lockClicked)
        {
            m_attribute1 = row.Get<Label>("attribute1")!;
            m_attribute2 = row.Get<Label>("attribute2")!;
            m_LockSprite = row.Get<Sprite>("lock")!;
            row.Get<UIWidgetContainer>("lock")!.onClick = _ => lockClicked(this);
            Attribute1 = null;
            Attribute2 = null;
            isLock = false;
        }

        public bool isLock
        {
            get;
            set
            {
                field = value;
                m_LockSprite.SpriteName = value ? "suo2" : "suo3";
            }
        }

        /// <summary>Without one there is nothing to lock.</summary>
        public SysPolishVo? Attribute1
        {
            get;
            set
            {
                field = value;
                m_attribute1.Text = GetPropertyString(value);
                m_LockSprite.Object.SetActive(value != null);
            }
        }

        public SysPolishVo? Attribute2
        {
            get;
            set
            {
                field = value;
                m_attribute2.Text = GetPropertyString(value);
            }
        }

        public void SetPolishVo1(uint id) => Attribute1 = GetSysPolishVo(id);

        public void SetPolishVo2(uint id) => Attribute2 = GetSysPolishVo(id);

        public static SysPolishVo? GetSysPolishVo(uint id) => PolishMode.Attribute(id);

        public static string GetPropertyString(SysPolishVo? vo) => vo == null ? ""
            : Word("PolishView_3000", VoUtils.PlainAttribute((int)vo.attr, vo.value, "：", needHitBase: true),
                vo.star, ColorUtils.ColorStrings[vo.color - 1]);
    }
}
