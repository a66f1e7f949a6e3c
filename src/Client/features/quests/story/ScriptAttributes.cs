using System.Globalization;

namespace com.game.module.Story;

/// <summary>What is read from an element of a script.</summary>
public interface IParseNode
{
    /// <exception cref="FormatException">An attribute is malformed, or lacks although it is needed.</exception>
    void ParseNode(XMLNode node);
}

/// <summary>The attributes of scripts: an absent number is 0, an absent flag false.</summary>
public static class ScriptAttributes
{
    extension(XMLNode node)
    {
        public string Needed(string name) => node.Attribute(name) ?? throw new FormatException($"{node.Tag} lacks \"{name}\"");

        public T Needed<T>(string name) where T : IParsable<T> =>
            T.TryParse(node.Needed(name), CultureInfo.InvariantCulture, out var value) ? value
            : throw new FormatException($"{node.Tag} has {name}=\"{node.Attribute(name)}\", which is no {typeof(T).Name}");

        public T Value<T>(string name) where T : struct, IParsable<T> => string.IsNullOrEmpty(node.Attribute(name)) ? default : node.Needed<T>(name);

        public float Number(string name) => node.Value<float>(name);

        public bool Flag(string name) => node.Value<bool>(name);

        private string Tag => node.Attribute("type") is { } type ? $"<{node.Name} type=\"{type}\">" : $"<{node.Name}>";
    }
}
