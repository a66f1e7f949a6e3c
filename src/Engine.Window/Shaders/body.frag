#version 330
in vec2 texel;
in vec4 paint;

uniform sampler2D picture;
uniform float grey;
uniform float additive;

out vec4 result;

void main()
{
    vec4 color = texture(picture, texel) * paint;
    color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.30, 0.59, 0.11))), grey);
    result = vec4(color.rgb, color.a * (1 - additive));
}
