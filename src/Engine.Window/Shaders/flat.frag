#version 330
in vec2 texel;
in vec4 paint;
in vec2 panelPlace;

uniform sampler2D picture;
uniform vec4 tint;
uniform float grey;
uniform float additive;
uniform float plain;
uniform vec4 clipArea; // center, half size; no clipping when the half size is negative
uniform vec2 clipEdge;

out vec4 result;

void main()
{
    vec4 texels = texture(picture, texel);
    vec4 color = mix(texels, texels.aaaa, plain) * paint * tint;
    if (clipArea.z >= 0)
    {
        vec2 inside = (clipArea.zw - abs(panelPlace - clipArea.xy)) / max(clipEdge, vec2(0.001));
        color *= clamp(min(inside.x, inside.y), 0, 1);
    }
    color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.30, 0.59, 0.11))), grey);
    result = vec4(color.rgb, color.a * (1 - additive));
}
